import type { Page } from '@playwright/test';

/** A component of React's tree, with what its development tools read of it. */
interface Fiber {
  memoizedProps: unknown;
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
    globalThis.redrawn = [];

    const visit = (fiber: Fiber | null) => {
      for (let one = fiber; one; one = one.sibling) {
        const before = one.alternate;
        if (!before) continue;
        // A component may run and come to the same elements: nothing is drawn again then.
        if (one.stateNode instanceof Element && one.memoizedProps !== before.memoizedProps) {
          globalThis.redrawn.push(one.stateNode);
        } else if (one.child !== before.child) {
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
