/** Every font that the kit draws with, by family: to be loaded before the first text is drawn. */
export const fonts = {
  iran_yekan_x_regular: require('../fonts/iran_yekan_x_regular.ttf'),
  iran_yekan_x_medium: require('../fonts/iran_yekan_x_medium.ttf'),
  iran_yekan_x_demibold: require('../fonts/iran_yekan_x_demibold.ttf'),
  iran_yekan_x_regular_fa: require('../fonts/iran_yekan_x_regular_fa.ttf'),
  iran_yekan_x_medium_fa: require('../fonts/iran_yekan_x_medium_fa.ttf'),
  iran_yekan_x_demibold_fa: require('../fonts/iran_yekan_x_demibold_fa.ttf'),
  Sorvenda: require('../fonts/Sorvenda.ttf'),
};
