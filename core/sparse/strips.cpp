// Finds out how to share a triangle's rows out to threads, by trying a few ways on a model of the machine.
#include "core/sparse/strips.h"

namespace qbr::sparse {

namespace {

constexpr int longest = 256, usual = 48, shortest = 16;  // segments, in rows; the usual where no period is known
constexpr int fewest_rows = 30000;
constexpr double least_gain = 1.25, promising = 1.2;
constexpr int cache_line = 8;    // elements
constexpr int most_periods = 8;  // to try: each costs about two solves

class planner {
 public:
  planner(int rows, const int32_t* start, const int32_t* column, bool up)
      : rows_(rows),
        start_(start),
        column_(column),
        up_(up),
        strips_(std::min(thread_count(), most_strips)),
        segment_of_(rows),
        segments_(uint64_t(rows) / shortest * 2 + 2 * most_strips),
        readers_(uint64_t(rows) / cache_line + 1) {}

  bool exist() const { return segment_of_ && segments_ && readers_; }

  strip_plan* plan() {
    const int cyclic = strips_ * usual, tried = std::min(rows_, 200000);
    int best = cyclic, periods = 0;
    double gain = share_out(cyclic, tried, promising);
    // The lines of a grid, and its planes, are as long as the distances between neighbours.
    const int middle = rows_ / 2, row = row_at(middle);
    for (int p = start_[row]; p < start_[row + 1] && periods < most_periods; ++p) {
      const int period = middle - row_at(column_[p]);
      if (period < strips_ * shortest || period > tried / 4 || !begins_anew(period)) continue;
      ++periods;
      if (const double g = share_out(period, tried, promising); g > gain) gain = g, best = period;
    }
    return gain < least_gain ? nullptr : written(best);
  }

 private:
  struct placed {
    segment s;
    int strip, place;  // in its strip
    double solved;     // when
  };

  int row_at(int place) const { return up_ ? rows_ - 1 - place : place; }

  // Whether the row there needs none of those right before it, like the first one of a grid's second line or plane.
  bool begins_anew(int place) const {
    const int row = row_at(place);
    return std::all_of(column_ + start_[row], column_ + start_[row + 1],
                       [=, this](int k) { return row_at(k) < place / 2; });
  }

  // Each `period` rows are cut into one part for every strip. Returns how many times faster than one thread the first
  // `rows` rows are solved, or 0 as soon as an eighth of them gain less than `least`. The first two periods don't count
  // for that: each strip may wait for the one before there, though all work side by side from then on.
  double share_out(int period, int rows, double least) {
    count_ = 0;
    std::fill_n(segments_in_, most_strips, 0);
    std::fill_n(readers_.data(), rows / cache_line + 1, 0);
    const int begun = 2 * period, enough = std::max(rows / 8, 3 * period);
    double time[most_strips]{}, all = 0, all_begun = 0, time_begun = 0;
    auto latest = [&] { return *std::max_element(time, time + strips_); };
    auto gain_of = [this](double work, double time, int solved) { return work / (time + start_time * solved / rows_); };
    for (int from = 0; from < rows; from += period) {
      for (int strip = 0; strip < strips_; ++strip) {
        // Few lines of the cache belong to two strips.
        auto bound = [=, this](int s) {
          return s == strips_ ? period : int(int64_t(period) * s / strips_) / cache_line * cache_line;
        };
        const int end = std::min(from + bound(strip + 1), rows);
        for (int first = from + bound(strip); first < end; first += longest)
          all += add(strip, first, std::min(first + longest, end), time);
      }
      const int solved = from + period;
      if (solved <= begun) all_begun = all, time_begun = latest();
      const bool seen = from < enough && solved >= enough;
      if (seen && gain_of(all - all_begun, latest() - time_begun, solved - begun) < least) return 0;
    }
    return gain_of(all, latest(), rows);
  }

  // What a row, an entry and a segment cost, a line of the cache from another thread, the news that it is solved, and
  // to wake the threads. One is a third of a nanosecond; measured with grids of 5 to 27 points and with random entries.
  static constexpr double row_time = 4, entry_time = 1, segment_time = 200, line_time = 150, news_time = 800,
                          start_time = 180000;

  double add(int strip, int first, int last, double (&time)[most_strips]) {
    placed& added = segments_[count_];
    added = {{std::min(row_at(first), row_at(last - 1)), std::max(row_at(first), row_at(last - 1)) + 1, {}},
             strip,
             segments_in_[strip]++,
             0};
    double begin = time[strip];
    int entries = 0, lines = 0;
    for (int place = first; place < last; ++place) {
      const int row = row_at(place);
      entries += start_[row + 1] - start_[row];
      for (int p = start_[row]; p < start_[row + 1]; ++p) {
        const int from = row_at(column_[p]);
        if (from >= first) continue;
        const placed& source = segments_[segment_of_[from]];
        if (source.strip == strip) continue;
        uint32_t& readers = readers_[from / cache_line];
        lines += !(readers >> strip & 1);
        readers |= 1u << strip;
        added.s.needed[source.strip] = std::max(added.s.needed[source.strip], source.place + 1);
        begin = std::max(begin, source.solved + news_time);
      }
      segment_of_[place] = count_;
    }
    const double work = (last - first) * row_time + entries * entry_time;
    time[strip] = added.solved = begin + work + segment_time + lines * line_time;
    ++count_;
    return work;
  }

  strip_plan* written(int period) {
    share_out(period, rows_, 0);
    array<char> memory(sizeof(strip_plan) + uint64_t(count_) * sizeof(segment));
    if (!memory) return nullptr;
    strip_plan* const plan = reinterpret_cast<strip_plan*>(memory.release());
    plan->strips = strips_;
    plan->first[0] = 0;
    for (int s = 0; s < strips_; ++s) plan->first[s + 1] = plan->first[s] + segments_in_[s];
    for (int i = 0; i < count_; ++i)
      plan->segments[plan->first[segments_[i].strip] + segments_[i].place] = segments_[i].s;
    return plan;
  }

  int rows_;
  const int32_t *start_, *column_;
  bool up_;
  int strips_, count_ = 0;
  int segments_in_[most_strips];
  core::buffer<int> segment_of_;
  core::buffer<placed> segments_;
  core::buffer<uint32_t> readers_;  // of each line of the cache: the strips that have read it, by bits
};

}  // namespace

strip_plan* plan_strips(int rows, const int32_t* start, const int32_t* column, bool up) {
  if (rows < fewest_rows || thread_count() < 2) return nullptr;
  planner p(rows, start, column, up);
  return p.exist() ? p.plan() : nullptr;
}

}  // namespace qbr::sparse
