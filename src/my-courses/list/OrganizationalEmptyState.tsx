/*
 * Shows a picture, a title, a description and a button that opens the organisations' page. It
 * takes the place of the whole tab when an organisation's list is empty.
 */
import { AppButton } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { useOpenLink } from '#/widgets/links/useOpenLink';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { OrganizationPicture } from '../pictures/OrganizationPicture';

/** Tells organisations' people what the tab is for, and organisations where to ask. */
export function OrganizationalEmptyState() {
  const openLink = useOpenLink();
  // `flexGrow` on the content lets the placeholder use the full height of a tall screen, while on
  // a short one it can still be scrolled to the button.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PagePlaceholder
        image={<OrganizationPicture />}
        title={t('myCourses.org.title')}
        description={t('myCourses.org.description')}
      >
        <AppButton
          title={t('myCourses.org.moreInfo')}
          appearance="textAction"
          iconLeft="ArrowLeft"
          onPress={() => openLink('/organizations')}
          style={styles.button}
        />
      </PagePlaceholder>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  button: { alignSelf: 'center', marginTop: 16 },
});
