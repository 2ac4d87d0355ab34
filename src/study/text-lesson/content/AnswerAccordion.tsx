/*
 * Shows a title that opens and closes the content below it. The open state lives in the component
 * itself, and the caller only chooses how it begins.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

interface AnswerAccordionProps {
  title: string;
  children: ReactNode;
  /**
   * Read at the first render alone: a later change of this prop neither opens nor closes the box.
   */
  defaultOpen?: boolean;
}

export function AnswerAccordion({ title, children, defaultOpen = false }: AnswerAccordionProps) {
  const styles = useStyledTheme(createAnswerAccordionStyles);
  const [isOpen, setIsOpen] = useState(defaultOpen);
  // Closed content is unmounted and not just hidden, so state inside the children is lost on
  // closing and they start afresh when opened again. A title longer than one line is cut off, in
  // the open box as well.
  return (
    <View style={styles.box}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <Icon name="Dcoument3linesFill" size={20} color="secondary" />
        <AppText variant="Title_md_demibold" numberOfLines={1} style={styles.title}>
          {title}
        </AppText>
        <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={16} color="secondary" />
      </Pressable>
      {isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const createAnswerAccordionStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      marginTop: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded8,
    },
    header: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      padding: spacing.sds_16,
    },
    title: { flex: 1 },
    content: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_8 },
  });
