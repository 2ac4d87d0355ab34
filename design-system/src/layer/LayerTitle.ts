import { createContext, type Ref, use } from 'react';
import type { Text } from 'react-native';

interface TitleProps {
  id?: string;
  ref?: Ref<Text>;
}

export const LayerTitle = createContext<TitleProps>({});

/** For the text that is the title of the sheet or the modal around it, and so its name for who listens. */
export const useLayerTitle = () => use(LayerTitle);
