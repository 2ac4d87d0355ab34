import { Platform, Pressable, type PressableProps } from 'react-native';

interface ChoicePressableProps extends PressableProps {
  role: 'checkbox' | 'radio' | 'switch' | 'tab';
}

/** A browser lets the space bar press buttons only; here it makes a choice, too. */
const webKeys = {
  onKeyDown(event: React.KeyboardEvent<HTMLElement>) {
    if (event.key !== ' ') return;
    event.preventDefault();
    event.currentTarget.click();
  },
};

export function ChoicePressable(props: ChoicePressableProps) {
  return <Pressable {...props} {...(Platform.OS === 'web' && webKeys)} />;
}
