import { AppImage, Spinner } from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useRequest } from '#/core/requests/useRequest';
import { openExternalUrl } from '#/widgets/links/openExternalUrl';
import type { AppTheme } from '#/widgets/theme/appTheme';
import { useStyledTheme } from '#/widgets/theme/useTheme';
import { PromotionHorizontalProductsList } from './PromotionHorizontalProductsList';
import { PromotionPictures } from './PromotionPictures';
import { type PromotionSection, promotionApi } from './promotionApi';

/** What the platform promotes, section by section; each leads on. */
export function PromotionScreen({ route }: ScreenProps<'Promotion'>) {
  const styles = useStyledTheme(createPromotionScreenStyles);
  const { freeMode } = useOpenUrl();
  const slug = route.params?.slug;
  const { data: reply } = useRequest(slug ? promotionApi.getBySlug(slug) : null);
  const { images, sections = [] } = reply?.promotion ?? {};

  const open = (address?: string) => openExternalUrl(address, freeMode);

  if (!reply?.promotion) {
    return (
      <View style={styles.waiting}>
        <Spinner size={28} color={styles.spinner.color} />
      </View>
    );
  }
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {!!images?.image_small && (
        <AppImage
          source={images.image_small}
          aspectRatio={16 / 9}
          resizeMode="cover"
          style={styles.banner}
        />
      )}
      {sections.map((section, place) => (
        <Section key={`${place} ${section.title}`} section={section} onOpen={open} />
      ))}
    </ScrollView>
  );
}

interface SectionProps {
  section: PromotionSection;
  onOpen: (address?: string) => void;
}

function Section({ section, onOpen }: SectionProps) {
  const { type, products = [], medias = [] } = section;
  if (type !== 'product' || products.length === 0) {
    return <PromotionPictures medias={medias} onOpen={onOpen} />;
  }
  return (
    <PromotionHorizontalProductsList
      title={section.title}
      data={products}
      size={section.has_festival ? 'sm' : 'lg'}
      promotionColor={section.festival_color}
      showSeeAll={section.has_more}
      onClickSeeAll={() => onOpen(section.more_link)}
    />
  );
}

const createPromotionScreenStyles = ({ color, palette }: AppTheme) =>
  StyleSheet.create({
    waiting: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color.background,
    },
    spinner: { color: palette.primary06 },
    page: { flex: 1, backgroundColor: color.background },
    content: { paddingBottom: 32 },
    banner: { marginBottom: 24 },
  });
