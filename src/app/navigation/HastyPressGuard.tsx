import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef } from '#/core/navigation/navigationRef';

/** Long enough for a double press, too short for anybody to have aimed at the new page. */
const HASTE = 300;

const readPage = () => navigationRef.getCurrentRoute()?.key;

/** Takes the second press of a hasty finger, which would act on the page that the first one led to. */
export function HastyPressGuard() {
  const [newPage, setNewPage] = useState<string>();

  useEffect(() => {
    let page = readPage();
    return navigationRef.addListener('state', () => {
      if (readPage() === page) return;
      page = readPage();
      setNewPage(page);
    });
  }, []);

  // Counted from when the page is drawn, which may take a while.
  useEffect(() => {
    const timer = setTimeout(() => setNewPage(undefined), HASTE);
    return () => clearTimeout(timer);
  }, [newPage]);

  // Android would leave out a view that draws nothing.
  return newPage && <View aria-hidden collapsable={false} style={StyleSheet.absoluteFill} />;
}
