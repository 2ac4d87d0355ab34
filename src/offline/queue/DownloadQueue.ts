import { createObservable } from '#/platform/createObservable';
import { NoRoomError } from '#/platform/NoRoomError';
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
  /** Ends when the platform answers, or with the download; tells whether it was silent. */
  outlastSilence(isCancelled: () => boolean): Promise<boolean>;
  start(task: DownloadTask): LessonDownload;
  /** A failure in here is one of the download. */
  onCompleted(task: DownloadTask, uri: string): Promise<void>;
  onFailed(task: DownloadTask): void;
  /** The phone has no room for what was wanted so far. */
  onFull(): void;
}

const MAX_ACTIVE = 3;

/** Downloads one person's lessons, three at a time. Without a network that they may use, they wait. */
export class DownloadQueue {
  readonly files = createObservable<DownloadFiles>({ queue: [], active: [], failed: [] });

  /** Counts the changes from one network, or none, to another. */
  private network = 0;

  /** Several lessons may find the phone full, and only the first one tells it. */
  private isFullTold = false;

  constructor(private readonly events: QueueEvents) {}

  /** Goes on when such a network comes; the result ends that. */
  watchNetwork = () =>
    subscribeToNetwork(() => {
      this.network += 1;
      this.startNext();
    });

  /** Adds a lesson, once; one that failed before gets another try. */
  add(task: DownloadTask) {
    const { queue, active, failed } = this.files.get();
    const isOther = (other: DownloadTask) => !isSameLesson(task, other);
    if (![...queue, ...active].every(isOther)) return;
    this.isFullTold = false;
    this.change({ queue: [...queue, task], failed: failed.filter(isOther) });
    this.startNext();
  }

  cancel(lessonId: number) {
    const isOther = (task: DownloadTask) => task.lessonId !== lessonId;
    const { queue, active } = this.files.get();
    this.change({ queue: queue.filter(isOther), active: active.filter(isOther) });
    for (const task of active) if (!isOther(task)) task.download.cancel();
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
      this.change({ queue: queue.slice(1), active: [...active, started] });
      this.follow(started);
    }
  }

  private async follow(task: ActiveTask) {
    const isCancelled = () => !this.files.get().active.includes(task);
    const leave = () =>
      this.change({ active: this.files.get().active.filter((other) => other !== task) });
    const { network } = this;
    try {
      const uri = await task.download.file;
      if (isCancelled()) return;
      await this.events.onCompleted(task, uri);
      leave();
    } catch (error) {
      if (isCancelled()) return;
      console.warn('[Offline Download] Failed with error:', error);
      const isFull = error instanceof NoRoomError;
      const hasLostNetwork =
        !isFull &&
        // A transfer may notice the loss of its network only when the next one is there.
        (!this.events.mayLoad() ||
          network !== this.network ||
          // A network may be there and carry nothing, as in a tunnel.
          (await this.events.outlastSilence(isCancelled)));
      if (isCancelled()) return;
      leave();
      const { queue, failed } = this.files.get();
      if (isFull) {
        // Whatever waits would only fill the phone again, and cost its data in vain.
        this.change({ queue: [], failed: [...failed, task, ...queue] });
        if (!this.isFullTold) this.events.onFull();
        this.isFullTold = true;
      } else if (hasLostNetwork) {
        // It begins again, at once or when there is a network.
        this.change({ queue: [task, ...queue] });
      } else {
        this.change({ failed: [...failed, task] });
        this.events.onFailed(task);
      }
    }
    this.startNext();
  }

  private change(next: Partial<DownloadFiles>) {
    this.files.set({ ...this.files.get(), ...next });
  }
}

const isSameLesson = (one: DownloadTask, other: DownloadTask) =>
  one.productId === other.productId && one.lessonId === other.lessonId;
