import { AppText, Icon } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';

interface ShowAllBtnProps {
  /** The section's title: a page has many of these buttons, which a screen reader tells apart by it. */
  title: string;
  text?: string;
  onClick: () => void;
}

/** Opens the whole list of a section. */
export function ShowAllBtn({ title, text = t('common.all'), onClick }: ShowAllBtnProps) {
  return (
    <Pressable
      role="button"
      aria-label={`${text} ${title}`}
      hitSlop={8}
      onPress={onClick}
      style={styles.button}
    >
      <Icon name="ArrowLeft2" size={24} color="brand" />
      <AppText variant="Button_md" color="brand">
        {text}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center' } });
