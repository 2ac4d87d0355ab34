import type { Routes } from '#/core/navigation/RouteTable';

export const learningPathRoutes = {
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
} satisfies Routes;
