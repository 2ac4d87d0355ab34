export interface SubtitleCue {
  /** Milliseconds. */
  start: number;
  end: number;
  text: string;
}

const TIME = String.raw`(?:(\d+):)?(\d+):(\d+)[.,](\d{3})`;
const TIMING = new RegExp(`${TIME}[ \\t]+-->[ \\t]+${TIME}`);

/** The cues of a SubRip or WebVTT file; anything else has none. */
export function parseSubtitle(file: string): SubtitleCue[] {
  const blocks = file.replaceAll(/\r\n?/g, '\n').split(/\n\s*\n/);
  return blocks.flatMap((block) => {
    const lines = block.split('\n');
    const place = lines.findIndex((line) => TIMING.test(line));
    const times = lines[place]?.match(TIMING);
    if (!times) return [];
    const text = lines.slice(place + 1).join('\n');
    return {
      start: toMilliseconds(times.slice(1, 5)),
      end: toMilliseconds(times.slice(5, 9)),
      text: text.replaceAll(MARKUP, '').trim(),
    };
  });
}

/** Tags of both formats and positions such as "{\an8}". */
const MARKUP = /<[^>]*>|\{\\[^}]*\}/g;

function toMilliseconds([hours = '0', minutes = '0', seconds = '0', rest = '0']: string[]): number {
  return ((Number(hours) * 60 + Number(minutes)) * 60 + Number(seconds)) * 1000 + Number(rest);
}

/** What is being said at a moment, in milliseconds. */
export const findSubtitle = (cues: SubtitleCue[], time: number) =>
  cues.find(({ start, end }) => start <= time && time <= end)?.text ?? '';
