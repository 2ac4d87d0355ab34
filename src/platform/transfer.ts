import { DownloadTask, type DownloadTaskOptions, File } from 'expo-file-system';
import { makeFile } from './files';
import { NoRoomError } from './NoRoomError';

export interface Transfer {
  url: string;
  /** A folder that exists, and the name that the file gets in it. */
  folder: string;
  name: string;
  userAgent: string;
  /** Goes on behind what is there of the file already, where device and server can. */
  isResumed?: boolean;
  signal?: AbortSignal;
  /** Several times a second. The total is below zero while it isn't known. */
  onProgress?: (bytesWritten: number, totalBytes: number) => void;
}

/**
 * Downloads a file. What had arrived before a failure stays, unless it has filled the phone: neither the
 * app nor any other could store a thing until it goes.
 */
export async function transfer(order: Transfer): Promise<void> {
  const { folder, name, userAgent, isResumed, signal, onProgress } = order;
  const url = encodeAddress(order.url);
  const file = makeFile(folder, name);
  const options: DownloadTaskOptions = {
    headers: { 'User-Agent': userAgent },
    signal,
    onProgress: (progress) => onProgress?.(progress.bytesWritten, progress.totalBytes),
  };
  const goesOn = isResumed && file.size > 0;
  const task = goesOn
    ? resume(url, file, options)
    : File.createDownloadTask(url, file, options).downloadAsync();
  try {
    await untilAborted(task, signal);
  } catch (error) {
    if (goesOn && isOutdated(error)) return transfer({ ...order, isResumed: false });
    if (!isForLackOfRoom(error)) throw error;
    file.delete();
    throw new NoRoomError();
  }
}

const resume = (url: string, file: File, options: DownloadTaskOptions) =>
  DownloadTask.fromSavable(
    {
      url,
      fileUri: file.uri,
      isDirectory: false,
      // The end of a newer file doesn't fit to the beginning of this one.
      headers: { 'If-Unmodified-Since': new Date(file.lastModified ?? 0).toUTCString() },
      resumeData: String(file.size),
    },
    options,
  ).resumeAsync();

/** The server has another file by now, or nothing that would follow what is there. */
const isOutdated = (error: unknown) =>
  error instanceof Error && /\bHTTP 41[26]\b/.test(error.message);

const isForLackOfRoom = (error: unknown) =>
  error instanceof Error && error.message.includes('ENOSPC');

/** A task that is cancelled while bytes arrive may never end. */
const untilAborted = (task: Promise<unknown>, signal?: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    signal?.addEventListener('abort', () => reject(new Error('Cancelled')));
    task.then(() => resolve(), reject);
  });

/** The phone takes no address with a space in it. What is encoded already stays as it is. */
const encodeAddress = (url: string) => encodeURI(url.trim()).replace(/%25(?=[\da-f]{2})/gi, '%');
