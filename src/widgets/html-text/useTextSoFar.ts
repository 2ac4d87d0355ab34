import { useDrawnSoFar } from '../useDrawnSoFar';

type TextBlock = { runs: { text: string }[] } | { blocks: TextBlock[] };

/** More than a screen holds. */
const PART = 3000;
/** The letters of a full line: a short one takes as much room. */
const LINE = 50;

/** What is drawn of a text: as much as a screen holds at once, and then the rest. */
export function useTextSoFar<Block extends TextBlock>(blocks: Block[]): Block[] {
  const drawnSize = useDrawnSoFar(sizeOfAll(blocks), PART);
  return beginningOf(blocks, drawnSize);
}

const sizeOfAll = (blocks: TextBlock[]): number =>
  blocks.reduce((sum, block) => sum + sizeOf(block), 0);

const sizeOf = (block: TextBlock): number =>
  LINE +
  ('blocks' in block
    ? sizeOfAll(block.blocks)
    : block.runs.reduce((sum, { text }) => sum + text.length, 0));

/** What is drawn whole is handed on as it is, so that it isn't drawn again with the next part. */
function beginningOf<Block extends TextBlock>(blocks: Block[], size: number): Block[] {
  const beginning: Block[] = [];
  let room = size;
  for (const block of blocks) {
    if (room <= 0) break;
    const blockSize = sizeOf(block);
    const isCut = 'blocks' in block && blockSize > room;
    beginning.push(isCut ? { ...block, blocks: beginningOf(block.blocks, room) } : block);
    room -= blockSize;
  }
  return beginning;
}
