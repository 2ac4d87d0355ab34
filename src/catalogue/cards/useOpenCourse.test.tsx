import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useOpenCourse } from './useOpenCourse';

const dispatch = jest.fn();
const navigation = { dispatch } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

test.each([
  ['its slug', { id: 7, type: 'video', slug: 'start' }, 'start'],
  ['its id when it came without a slug', { id: 7, type: 'video' }, '7'],
])('a free course opens by %s', (_, course, slug) => {
  const { result } = renderHook(() => useOpenCourse(course, false, false), { wrapper });
  result.current.openCourse();
  expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({
    name: 'FreeCourse',
    params: { slug },
  });
});
