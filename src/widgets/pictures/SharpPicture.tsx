import { Image } from 'expo-image';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { PageSpinner } from '../PageSpinner';
import { getSharpness } from './getSharpness';

interface SharpPictureProps {
  address: string;
  isZoomed: boolean;
  onError: () => void;
}

/** A phone decodes a picture at the size of its view: the view of a zoomed one is larger, and drawn smaller. */
export function SharpPicture({ address, isZoomed, onError }: SharpPictureProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const sharpness = getSharpness(useWindowDimensions());
  const times = isZoomed ? sharpness : 1;
  return (
    <>
      {!isLoaded && <PageSpinner />}
      <Image
        source={address}
        contentFit="contain"
        onLoad={() => setIsLoaded(true)}
        onError={onError}
        style={{
          position: 'absolute',
          width: `${100 * times}%`,
          height: `${100 * times}%`,
          transformOrigin: 'top left',
          transform: [{ scale: 1 / times }],
        }}
      />
    </>
  );
}
