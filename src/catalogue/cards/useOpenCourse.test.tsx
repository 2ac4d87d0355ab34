/*
 * Checks which page a press on a course ends at, by reading the last action that reached the
 * navigation. A bare object with a mocked dispatch takes the navigator's place and comes down
 * through React Navigation's context. The first table runs the hook alone, the second renders
 * whole cards and presses their title.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'design-system';
import type { PropsWithChildren } from 'react';
import { aCard } from './aCard';
import { ProductCardGrid } from './ProductCardGrid';
import { ProductHorizontalItem } from './ProductHorizontalItem';
import { ProductVerticalItem } from './ProductVerticalItem';
import { useOpenCourse } from './useOpenCourse';

const dispatch = jest.fn();
/**
 * Nothing but dispatch exists here; the casts hide that from the type checker, so calling another
 * method of it would throw.
 */
const navigation = { dispatch } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider theme="light">
    <NavigationContext value={navigation}>{children}</NavigationContext>
  </ThemeProvider>
);

test.each([
  ['its slug', { id: 7, type: 'video', slug: 'start' }, 'start'],
  ['its id when it came without a slug', { id: 7, type: 'video' }, '7'],
])('a free course opens by %s', (_, course, slug) => {
  // For a video the page is chosen before hasAccess is read, so neither false affects the slug.
  const { result } = renderHook(() => useOpenCourse(course, false, false), { wrapper });
  result.current.openCourse();
  expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({
    name: 'FreeCourse',
    params: { slug },
  });
});

test.each([
  ['a card of a strip leads to it', ProductCardGrid, 7],
  ['an upright card leads to its successor', ProductVerticalItem, 'sv8'],
  ['a row leads to its successor', ProductHorizontalItem, 'sv8'],
])('of an owned course that was replaced, %s', (_, Card, productId) => {
  // The id 7 and the sku differ on purpose: they tell apart a card that leads to the course itself
  // from one that leads to 'sv8'.
  const course = aCard({ id: 7, sku: 'sv8-old', title: 'پایتون', is_buy: true });
  render(<Card course={course} />, { wrapper });
  fireEvent.press(screen.getByText('پایتون'));
  expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({
    name: 'ProductAccess',
    params: { productId },
  });
});
