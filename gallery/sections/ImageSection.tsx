/*
 * Shows images under two resize modes, with no source, with a failing source and with a set aspect
 * ratio.
 */
import { AppImage } from 'design-system';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { Specimens } from '../Specimens';

/**
 * Builds a picture inside the URI itself, so no network is needed. Pass a colour by name: a '#'
 * would start the URI's fragment and cut the picture short.
 */
const svg = (color: string) =>
  `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><circle cx="1.5" cy="1" r="1" fill="${color}"/></svg>`;

/** A press swaps a missing picture for a good one, as a recycled row does. */
export function ImageSection() {
  // Starts with a host that should not resolve, to bring out the failed state first.
  const [source, setSource] = useState('https://no.such.host/picture.png');
  const box = { width: 150, height: 84, borderRadius: 8 };

  return (
    <>
      <Specimens title="contain, cover, missing, failed">
        <AppImage source={svg('teal')} resizeMode="contain" style={box} />
        <AppImage source={svg('teal')} resizeMode="cover" style={box} />
        <AppImage style={box} />
        <Pressable onPress={() => setSource(svg('orange'))}>
          <AppImage source={source} style={box} />
        </Pressable>
      </Specimens>
      <Specimens title="aspectRatio" isColumn>
        <AppImage source={svg('purple')} aspectRatio={2} />
        <AppImage source="" aspectRatio={16 / 9} />
      </Specimens>
    </>
  );
}
