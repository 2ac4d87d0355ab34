const findPressed = ({ target }: Event, what: string) =>
  target instanceof Element ? target.closest<HTMLElement>(what) : null;

// The page opens within the app, unless the press asks for another tab. A button on a link is no part of it.
addEventListener(
  'click',
  (event) => {
    const link = findPressed(event, 'a[role="link"]');
    if (!link) return;
    const wantsOtherTab = event.ctrlKey || event.metaKey || event.shiftKey;
    if (wantsOtherTab && findPressed(event, 'a, button') === link) event.stopPropagation();
    else event.preventDefault();
  },
  true,
);

// A mouse that drags a banner turns the page, and carries no address away.
addEventListener('dragstart', (event) => {
  if (findPressed(event, 'a[role="link"]')) event.preventDefault();
});

export const asLink = (findAddress?: () => string | undefined) =>
  ({ role: 'link', href: findAddress?.() }) as const;
