/*
 * Fills the top of a course's page with either a still cover or the player. The choice rests on
 * the product's status and on the url in PlayerContext, so an unpublished course turns from cover
 * to player once a url is set there. Both branches show the same image, and the player's handle
 * goes into the context's ref.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getPlayerHeight } from '#/catalogue/course/productInfoLayout';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import { isAudioType } from '#/core/product/productTraits';
import type { Product } from '#/core/records/Product';
import { Player } from '#/player/Player';
import { PlayerContext } from '#/player/PlayerContext';
import { ProductImage } from '#/widgets/ProductImage';

/**
 * Width over height: a cover 328 wide is 167 high.
 */
const COVER_ASPECT_RATIO = 328 / 167;

/** The player; of an unpublished course the cover alone, until one of its lessons is tried. */
export function HeaderFilm({ product }: { product: Product }) {
  const styles = useStyledTheme(createHeaderFilmStyles);
  const window = useWindowDimensions();
  const { url, playerRef } = use(PlayerContext);
  const cover = getProductPngImage(product);

  // A published course gets the player even while there is no url.
  if (product.status !== 'published' && !url) {
    return (
      <View style={styles.cover}>
        <ProductImage uri={cover} aspectRatio={COVER_ASPECT_RATIO} style={styles.image} />
      </View>
    );
  }
  return (
    <Player
      ref={playerRef}
      coverImage={cover}
      audioMode={isAudioType(product.attribute_type)}
      style={{ height: getPlayerHeight(window) }}
    />
  );
}

const createHeaderFilmStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    cover: {
      paddingTop: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
      backgroundColor: color.bg.brandLight,
    },
    image: { borderRadius: radius.rounded8 },
  });
