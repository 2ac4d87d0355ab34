import type { RootParams } from '#/core/navigation/routeParams';

type Picture = RootParams['Image']['images'][number];

export const pictureAddresses = (images: Picture[] = []): string[] =>
  images.flatMap((image) => {
    const address = typeof image === 'string' ? image : (image.attachment ?? image.url);
    return address ? [address] : [];
  });
