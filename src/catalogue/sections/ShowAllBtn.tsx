import { AppText, Icon } from 'design-system';
import { Pressable, StyleSheet } from 'react-native';
import { t } from '#/texts/t';

/** Opens the whole list of a section. */
export function ShowAllBtn({ onClick }: { onClick: () => void }) {
  return (
    <Pressable role="button" hitSlop={8} onPress={onClick} style={styles.button}>
      <Icon name="ArrowLeft2" size={24} color="brand" />
      <AppText variant="Button_md" color="brand">
        {t('common.all')}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { flexDirection: 'row', alignItems: 'center' } });
