/** A browser holds the reader's line in its place. */
export { ScrollView as ReadingScrollView } from 'react-native';
