import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RootParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { AppText } from '#/widgets/older-kit/AppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { ZoomablePicture } from '#/widgets/pictures/ZoomablePicture';

const addressesOf = (images: RootParams['Image']['images'] = []): string[] =>
  images.flatMap((image) => {
    const address = typeof image === 'string' ? image : (image.attachment ?? image.url);
    return address ? [address] : [];
  });

export function ImageScreen({ route }: ScreenProps<'Image'>) {
  const { goBack } = useAppNavigation();
  const { width } = useWindowDimensions();
  const styles = useStyledTheme(createImagesScreenStyles);
  const [isZoomed, setIsZoomed] = useState(false);
  const [height, setHeight] = useState(0);

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Pressable role="button" onPress={goBack}>
          <AppText color="primary" style={styles.close}>
            {t('common.close')}
          </AppText>
        </Pressable>
      </View>
      <FlatList
        horizontal
        pagingEnabled
        scrollEnabled={!isZoomed}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        data={addressesOf(route.params?.images)}
        keyExtractor={(address, index) => `${index} ${address}`}
        renderItem={({ item }) => (
          <View style={{ height }}>
            <ZoomablePicture
              address={item}
              width={width}
              onSwipeDown={goBack}
              onZoom={setIsZoomed}
            />
          </View>
        )}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}

const createImagesScreenStyles = (theme: AppTheme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.color.background },
    header: { flexDirection: 'row' },
    close: { padding: theme.spacing.sizeSpacing5 },
  });
