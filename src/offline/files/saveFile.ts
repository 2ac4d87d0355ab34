import { getSize, removeFile, renameFile } from '#/platform/files';
import { transfer } from '#/platform/transfer';

/** The servers of the lessons are asked as a phone's browser asks them. */
const USER_AGENT =
  'Mozilla/5.0 (Linux; Android 10; Mobile) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/114.0.0.0 Mobile Safari/537.36';

/**
 * A phone has its network back a moment after it wakes. While the app is out of sight its clocks stand
 * still, so that the moment begins with the person's return.
 */
const MOMENT_MS = 2_000;

interface SaveOptions {
  signal: AbortSignal;
  /** The share that has arrived, from 0 to 1; 0 while the size isn't known. */
  onProgress?: (share: number) => void;
  /**
   * Tells these contents from any others that get the same name. What has arrived of them stays after
   * a failure, and the next try goes on from there.
   */
  edition?: string;
  /** Whether what broke off may go on at once. */
  mayLoad?: () => boolean;
}

/** "timeout" or "Read timed out": two clocks run, and either may be the first. */
const wasSilent = (error: unknown) =>
  error instanceof Error && /time(out|d out)/.test(error.message);

const PART = '.part';
export const isUnfinished = (fileName: string) => fileName.endsWith(PART);

/** Downloads a file, which stands under its name only once it is whole. */
export async function saveFile(
  url: string,
  folder: string,
  name: string,
  { signal, onProgress, edition, mayLoad = () => true }: SaveOptions,
): Promise<string> {
  const partName = `${name}${edition ? `.${edition}` : ''}${PART}`;
  const part = `${folder}/${partName}`;

  /**
   * What brought something before it broke off goes on: phones fall asleep over their transfers. What was
   * silent may have had a dead connection, and gets another one, once.
   */
  const load = async (isSecond = false): Promise<void> => {
    const arrived = await getSize(part);
    try {
      await transfer({
        url,
        folder,
        name: partName,
        userAgent: USER_AGENT,
        isResumed: Boolean(edition),
        signal,
        onProgress: (bytesWritten, totalBytes) =>
          onProgress?.(totalBytes > 0 ? bytesWritten / totalBytes : 0),
      });
    } catch (error) {
      const hasBrought = (await getSize(part)) > arrived;
      const goesOn = hasBrought || (!isSecond && wasSilent(error));
      if (!edition || signal.aborted || !goesOn) throw error;
      await new Promise((resolve) => setTimeout(resolve, MOMENT_MS));
      if (!mayLoad()) throw error;
      await load(!hasBrought);
    }
  };

  try {
    await load();
    if (signal.aborted) throw new Error('Cancelled');
    await renameFile(part, name);
    return `${folder}/${name}`;
  } catch (error) {
    if (!edition || signal.aborted) await removeFile(part);
    throw error;
  }
}
