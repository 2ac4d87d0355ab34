import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { toEnglishNumbers } from '#/core/digits';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { SearchInput } from './SearchInput';

interface DelayedSearchInputProps {
  placeholder: string;
  /** Gets what to look for once typing has paused, and at once when the field is cleared. */
  onSearch: (text: string) => void;
  style?: StyleProp<ViewStyle>;
}

const TYPING_PAUSE = 700;

/** Keeps what is being typed to itself, so that the list isn't drawn anew with each letter. */
export function DelayedSearchInput({ placeholder, onSearch, style }: DelayedSearchInputProps) {
  const [text, setText] = useState('');
  // It reads the field when the pause is over, and so can't bring back what was cleared.
  const searchSoon = useDelayedCallback(
    () => onSearch(toEnglishNumbers(text.trim())),
    TYPING_PAUSE,
  );

  return (
    <SearchInput
      value={text}
      placeholder={placeholder}
      onChangeText={(typed) => {
        setText(typed);
        searchSoon();
      }}
      onClear={() => {
        setText('');
        onSearch('');
      }}
      style={style}
    />
  );
}
