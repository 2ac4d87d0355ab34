import { requireOptionalNativeModule } from 'expo';
import { useEffect, useRef } from 'react';
import { findNodeHandle, type View } from 'react-native';

/** See `modules/key-focus`; tests run without it. */
interface KeyFocus {
  setReachable(view: number | null, isReachable: boolean): Promise<void>;
}

const keyFocus = requireOptionalNativeModule<KeyFocus>('KeyFocus');

/** For the view whose buttons and fields a Bluetooth keyboard leaves out while they can't be reached. */
export function useKeyRoom(isReachable: boolean) {
  const room = useRef<View>(null);

  useEffect(() => {
    if (isReachable) return;
    const view = findNodeHandle(room.current);
    // One that has gone needs nothing any more.
    const tell = (isReached: boolean) => keyFocus?.setReachable(view, isReached).catch(() => {});
    tell(false);
    return () => void tell(true);
  }, [isReachable]);

  return room;
}
