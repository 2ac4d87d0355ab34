import type { RouteTable } from '#/core/navigation/RouteTable';

export const learningPathRoutes: RouteTable<'HowToLearn' | 'Program'> = {
  HowToLearn: {
    load: async () => (await import('./path/HowToLearnScreen')).HowToLearnScreen,
    needs: ['slug'],
    header: {},
  },
  Program: {
    load: async () => (await import('./program/ProgramScreen')).ProgramScreen,
    needs: ['slug'],
    header: {},
  },
};
