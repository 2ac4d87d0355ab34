import type { PageMessageEvent } from '#/platform/HtmlFrame';

/** The members that a page posted. Its scripts come from outside and may post anything. */
export function readPageMessage({ nativeEvent }: PageMessageEvent): {
  url?: unknown;
  height?: unknown;
} {
  try {
    return Object(JSON.parse(nativeEvent.data));
  } catch {
    return {};
  }
}
