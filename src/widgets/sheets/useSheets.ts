import { useEffect, useState } from 'react';

/** In which one sheet leaves the screen to the next. */
const HAND_OVER_MS = 400;

type KindOf<Sheet> = Sheet extends { kind: infer Kind } ? Kind : Sheet;

const kindOf = (sheet: string | { kind: string }) =>
  typeof sheet === 'string' ? sheet : sheet.kind;

/**
 * What is open over a page, one at a time, and what it is open for. A sheet tells of its closing once
 * more when it has gone: by then the user may have opened another one, which stays.
 */
export function useSheets<Sheet extends string | { kind: string }>(first?: Sheet) {
  const [{ sheet, next }, setState] = useState<{ sheet?: Sheet; next?: Sheet }>({ sheet: first });

  useEffect(() => {
    if (!next) return;
    const handingOver = setTimeout(() => setState({ sheet: next }), HAND_OVER_MS);
    return () => clearTimeout(handingOver);
  }, [next]);

  const [actions] = useState(() => {
    /** One of a kind, as its sheet tells; or the very one with which a call began; or any. */
    const leave = (left?: Sheet | KindOf<Sheet>, following?: Sheet) =>
      setState((state) => {
        const isMeant =
          !left || state.sheet === left || (state.sheet && kindOf(state.sheet) === left);
        return isMeant ? { next: following } : state;
      });
    return {
      open: (opened: Sheet) => setState({ sheet: opened }),
      /** What is open goes first. */
      goOnWith: (following: Sheet, left?: Sheet | KindOf<Sheet>) => leave(left, following),
      close: (left?: Sheet | KindOf<Sheet>) => leave(left),
    };
  });
  return {
    sheet,
    isInUse: !!(sheet || next),
    ...actions,
    /** Opens a sheet while it is meant, and hears of its end. */
    propsOf: (kind: KindOf<Sheet>) => ({
      visible: sheet !== undefined && kindOf(sheet) === kind,
      onClose: () => actions.close(kind),
    }),
  };
}
