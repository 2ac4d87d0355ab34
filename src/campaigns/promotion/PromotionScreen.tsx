/*
 * Fetches a promotion by its slug and draws its banner and sections in one scrolling page. Section
 * chooses between a strip of courses and pictures. Whatever is pressed comes back to the one open
 * function of PromotionScreen, which passes the address on together with the app's free mode.
 * Until the promotion is there, AwaitedPage stands in with the state of the request.
 */
import { AppImage } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { ScrollView, StyleSheet } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAwaited } from '#/core/requests/useAwaited';
import { AwaitedPage } from '#/widgets/AwaitedPage';
import { openExternalUrl } from '#/widgets/links/openExternalUrl';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { PromotionHorizontalProductsList } from './PromotionHorizontalProductsList';
import { PromotionPictures } from './PromotionPictures';
import { type PromotionSection, promotionApi } from './promotionApi';

/** What the platform promotes, section by section; each leads on. */
export function PromotionScreen({ route }: ScreenProps<'Promotion'>) {
  const styles = useStyledTheme(createPromotionScreenStyles);
  const { freeMode } = useAppConfig();
  const { slug } = route.params;
  const [promotion, request] = useAwaited(promotionApi.getBySlug(slug), (reply) => reply.promotion);

  // It has no title of its own.
  useReadOut(promotion?.sections?.find(({ title }) => title)?.title);

  // Both kinds of section open their links through this, so neither has to know of the free mode
  // when pressed.
  const open = (address?: string) => openExternalUrl(address, freeMode);

  // Has to stay below the hooks, which must run on renders without a promotion too.
  if (!promotion) return <AwaitedPage {...request} />;
  const { images, sections = [] } = promotion;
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

/**
 * The address is optional as a picture or a section may come without a link; it is handed on as it
 * is.
 */
interface SectionProps {
  section: PromotionSection;
  onOpen: (address?: string) => void;
}

function Section({ section, onOpen }: SectionProps) {
  const { type, products = [], medias = [] } = section;
  // A product section whose list is empty or missing falls back to its pictures, so no title
  // stands over an empty strip. If it has no pictures either, nothing is drawn.
  if (type !== 'product' || products.length === 0) {
    return <PromotionPictures medias={medias} onOpen={onOpen} />;
  }
  // A missing has_festival gives the large size, where festival_color has no effect. A missing
  // has_more leaves the button out, even if more_link is there.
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

const createPromotionScreenStyles = ({ color }: AppTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.background },
    content: { paddingBottom: 32 },
    banner: { marginBottom: 24 },
  });
