import { openFile } from './files.web';
import { NoRoomError } from './NoRoomError';
import type { Transfer } from './transfer';

/** The bytes reach the disk together at the end: a file that is being written can't be removed. */
export async function transfer({ url, folder, name, signal, onProgress }: Transfer): Promise<void> {
  const reply = await fetch(url, { signal });
  if (!reply.ok) throw new Error(`Download failed with status code ${reply.status}`);

  const totalBytes = Number(reply.headers.get('Content-Length') ?? -1);
  let bytesWritten = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, controller) {
      bytesWritten += chunk.length;
      onProgress?.(bytesWritten, totalBytes);
      controller.enqueue(chunk);
    },
  });
  // Written from a blob, a film without room may pass for one that can't be read.
  const bytes = await new Response(reply.body?.pipeThrough(counter)).arrayBuffer();

  try {
    const file = await (await openFile(`${folder}/${name}`, true)).createWritable();
    await file.write(bytes);
    await file.close();
  } catch (error) {
    throw error instanceof DOMException && error.name === 'QuotaExceededError'
      ? new NoRoomError()
      : error;
  }
}
