import { createObservable } from '#/platform/createObservable';
import { subscribeToNetwork } from '#/platform/network';
import type { DownloadTask, LessonDownload } from './downloadLesson';

interface ActiveTask extends DownloadTask {
  download: LessonDownload;
}

/** Each lesson stands in one of them at most. */
export interface DownloadFiles {
  queue: readonly DownloadTask[];
  active: readonly ActiveTask[];
  failed: readonly DownloadTask[];
}

interface QueueEvents {
  /** Whether the network may be used; without it lessons wait. */
  mayLoad(): boolean;
  start(task: DownloadTask): LessonDownload;
  /** A failure in here is one of the download. */
  onCompleted(task: DownloadTask, uri: string): void;
  onFailed(task: DownloadTask): void;
}

const MAX_ACTIVE = 3;

/** Downloads one person's lessons, three at a time. Without a network that they may use, they wait. */
export class DownloadQueue {
  readonly files = createObservable<DownloadFiles>({ queue: [], active: [], failed: [] });

  /** Counts the changes from one network, or none, to another. */
  private network = 0;

  constructor(private readonly events: QueueEvents) {}

  /** Goes on when such a network comes; the result ends that. */
  watchNetwork = () =>
    subscribeToNetwork(() => {
      this.network += 1;
      this.startNext();
    });

  /** Adds a lesson, once; one that failed before gets another try. */
  add(task: DownloadTask) {
    const { queue, active } = this.files.get();
    const isKnown = [...queue, ...active].some((other) => isSameLesson(task, other));
    if (isKnown) return;
    this.change(({ queue, failed }) => ({
      queue: [...queue, task],
      failed: failed.filter((other) => !isSameLesson(task, other)),
    }));
    this.startNext();
  }

  cancel(lessonId: number) {
    const isOther = (task: DownloadTask) => task.lessonId !== lessonId;
    const cancelled = this.files.get().active.filter((task) => !isOther(task));
    this.change(({ queue, active }) => ({
      queue: queue.filter(isOther),
      active: active.filter(isOther),
    }));
    for (const { download } of cancelled) download.cancel();
    this.startNext();
  }

  /** Ends all downloads and forgets them; the result waits for the last one to let go of its file. */
  async empty(): Promise<void> {
    const { active } = this.files.get();
    this.files.set({ queue: [], active: [], failed: [] });
    for (const { download } of active) download.cancel();
    await Promise.allSettled(active.map(({ download }) => download.file));
  }

  /** Starts as many lessons as may run now. */
  startNext() {
    while (this.events.mayLoad()) {
      const { queue, active } = this.files.get();
      const [task] = queue;
      if (!task || active.length >= MAX_ACTIVE) return;
      const started = { ...task, download: this.events.start(task) };
      this.change(() => ({ queue: queue.slice(1), active: [...active, started] }));
      this.follow(started);
    }
  }

  private async follow(task: ActiveTask) {
    const isCancelled = () => !this.files.get().active.includes(task);
    const others = () => this.files.get().active.filter((other) => other !== task);
    const { network } = this;
    try {
      const uri = await task.download.file;
      if (isCancelled()) return;
      this.events.onCompleted(task, uri);
      this.change(() => ({ active: others() }));
    } catch (error) {
      if (isCancelled()) return;
      console.warn('[Offline Download] Failed with error:', error);
      // A transfer may notice the loss of its network only when the next one is there.
      if (this.events.mayLoad() && network === this.network) {
        this.change(({ failed }) => ({ active: others(), failed: [...failed, task] }));
        this.events.onFailed(task);
      } else {
        // It begins again, at once or when there is a network.
        this.change(({ queue }) => ({ active: others(), queue: [task, ...queue] }));
      }
    }
    this.startNext();
  }

  private change(next: (files: DownloadFiles) => Partial<DownloadFiles>) {
    const files = this.files.get();
    this.files.set({ ...files, ...next(files) });
  }
}

const isSameLesson = (one: DownloadTask, other: DownloadTask) =>
  one.productId === other.productId && one.lessonId === other.lessonId;
