import { type ReactNode, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/**
 * Brings the content to the sheet at once. Left to itself, the sheet hands it on only after its owner
 * was drawn; a text field would until then put back its former text, and lose what is typed fast.
 * Sliding away, the sheet keeps what it showed: the owner may have dropped its data already.
 */
export function useSheetContent(content: ReactNode, isOpen: boolean): ReactNode {
  const [relay] = useState(createRelay);
  useLayoutEffect(() => {
    if (isOpen) relay.set(content);
  }, [relay, content, isOpen]);
  return <SheetContent relay={relay} />;
}

const SheetContent = ({ relay }: { relay: ReturnType<typeof createRelay> }) =>
  useSyncExternalStore(relay.subscribe, relay.get);

function createRelay() {
  let content: ReactNode;
  let onChange = () => {};
  return {
    get: () => content,
    set(newContent: ReactNode) {
      content = newContent;
      onChange();
    },
    subscribe(listener: () => void) {
      onChange = listener;
      return () => {
        onChange = () => {};
      };
    },
  };
}
