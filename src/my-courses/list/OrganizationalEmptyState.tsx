import { AppButton } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { OrganizationPicture } from '../pictures/OrganizationPicture';

/** Tells organisations' people what the tab is for, and organisations where to ask. */
export function OrganizationalEmptyState() {
  const { openUrl } = useOpenUrl();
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
          onPress={() => openUrl(`https://${WEBSITE_HOST}/organizations`)}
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
