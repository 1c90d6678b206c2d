// The core library's threads, for all that asks for some.
//
// Cut the work by the data, never by the number of threads: results must not depend on the machine.
#pragma once

namespace qbr {

// Calls piece(i, context) for each i below count, on several threads at once, the caller's among them, and returns
// after the last one. Calls from within a piece, or while the threads are busy, run on the caller's thread alone.
// Arithmetic exceptions that the program traps reach it there, at the latest after the last piece.
void run(int count, void (*piece)(int i, void* context), void* context);

template <class Piece>
void run_pieces(int count, const Piece& piece) {
  run(
      count, [](int i, void* context) { (*static_cast<const Piece*>(context))(i); }, const_cast<Piece*>(&piece));
}

// Whether others would help now. If not, some work is done sooner as a whole than in pieces.
bool threads_are_free();
// Whether they would do so at once, as they have just worked, or from now on, as one such call follows another. Each
// takes about so many nanoseconds.
bool threads_are_awake(unsigned work);
// Whether they would finish sooner what takes one thread about so many nanoseconds, or up to twice as many: little work
// only if they are awake.
inline bool threads_help(double nanoseconds) {
  return nanoseconds >= 25e3 && threads_are_free() &&
         (nanoseconds >= 150e3 || threads_are_awake(unsigned(2 * nanoseconds)));
}
// Whether the work that they share is to say that it lacks something. It does so once, not in each piece.
bool may_complain();

// How many work at once, the caller's among them: as many as there are processors, up to 16, or as the environment
// variable QBR_THREADS allows. They start when there is work for them.
int thread_count();
int wanted_threads(int otherwise);  // the value of that variable
int processors();                   // that the process may use

// Starts a thread that calls help(p) and ends. False if there is none to be had. The program need not know of it: it
// takes no signals but for faults of its own, runs wherever the process may, and its stack is small.
class pool;
bool start_thread(pool* p);
void help(pool* p);

// Around every fork from now on; null is nothing.
void at_forks(void (*before)(), void (*in_parent)(), void (*in_child)());

}  // namespace qbr
