import type { Page } from '@playwright/test';

/** A component of React's tree, with what its development tools read of it. */
interface Fiber {
  flags: number;
  stateNode: unknown;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

declare global {
  var redrawn: Element[];
}

/** From the next page on, `redrawn` lists the outermost element of whatever React draws again. */
export async function watchRedraws(page: Page) {
  await page.addInitScript(() => {
    const PERFORMED_WORK = 1;
    globalThis.redrawn = [];

    const visit = (fiber: Fiber | null) => {
      for (let one = fiber; one; one = one.sibling) {
        if (one.alternate && one.flags & PERFORMED_WORK) {
          let drawn: Fiber | null = one;
          while (drawn && !(drawn.stateNode instanceof Element)) drawn = drawn.child;
          if (drawn) globalThis.redrawn.push(drawn.stateNode as Element);
        } else if (one.child !== one.alternate?.child) {
          visit(one.child);
        }
      }
    };

    Object.assign(globalThis, {
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        inject: () => 1,
        onCommitFiberRoot: (_: number, root: { current: Fiber }) => visit(root.current.child),
        onCommitFiberUnmount() {},
        onPostCommitFiberRoot() {},
      },
    });
  });
}
