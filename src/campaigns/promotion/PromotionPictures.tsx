/*
 * Draws a promotion's pictures as links, either stacked or in a horizontal strip, sized from the
 * window's width. A press hands the raw link to onOpen, while the address shown for the link is
 * worked out here.
 */
import { AppImage } from 'design-system';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { findAddress } from '#/core/navigation/linkTable';
import { asLink } from '#/platform/asLink';
import { t } from '#/texts/t';
import { findSafeAddress } from '#/widgets/links/findSafeAddress';
import { findSitePage } from '#/widgets/links/findSitePage';
import { Strip } from '#/widgets/strip/Strip';
import type { PromotionMedia } from './promotionApi';

interface PromotionPicturesProps {
  medias: readonly PromotionMedia[];
  onOpen: (address?: string) => void;
}

const MARGIN = 8;
const RATIO = 16 / 9;

/**
 * Prefers the address of the page that findSitePage finds, and asks findSafeAddress only when
 * there is none.
 */
function findSiteAddress(link = ''): string | undefined {
  const page = findSitePage(link);
  return page ? findAddress(page) : findSafeAddress(link);
}

/** One or two pictures stand under each other, more make a strip that shows where it goes on. */
export function PromotionPictures({ medias, onOpen }: PromotionPicturesProps) {
  const { freeMode } = useAppConfig();
  const { width: pageWidth } = useWindowDimensions();
  const isStrip = medias.length > 2;
  // In a window 400 wide, two pictures are 384 each. Three are 330 in steps of 346 with their
  // margins, which leaves 54 for the edge of the next.
  const width = pageWidth - (isStrip ? 70 : 2 * MARGIN);

  // Serves both map and the strip, and so finds the place by id: the third picture is labelled 3.
  // Ids must differ, or two pictures share a label.
  const draw = ({ id, url_png, link }: PromotionMedia) => (
    <Pressable
      key={id}
      {...asLink(() => (freeMode ? undefined : findSiteAddress(link)))}
      aria-label={t('home.banner', { n: medias.findIndex((media) => media.id === id) + 1 })}
      onPress={() => onOpen(link)}
      style={[styles.picture, { width }, !isStrip && styles.single]}
    >
      <AppImage source={url_png} aspectRatio={RATIO} resizeMode="cover" />
    </Pressable>
  );

  if (!isStrip) return medias.map(draw);
  return (
    <View style={styles.strip}>
      <Strip
        items={medias}
        itemWidth={width + 2 * MARGIN}
        height={width / RATIO}
        renderItem={draw}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginTop: 16 },
  picture: { marginHorizontal: MARGIN, borderRadius: 8, overflow: 'hidden' },
  single: { marginVertical: 12 },
});
