import { AppText } from 'design-system';

/** Reads from the right also where a line begins with a Latin word. */
export const CommentMessage = ({ text }: { text: string }) => (
  <AppText variant="Body_sm">{text.replace(/^/gm, '\u200F')}</AppText>
);
