export interface Jump {
  route: string;
  control: string;
  /** Where its top stood in the window, and where it went. */
  from: number;
  to: number;
  /** The milliseconds since the route came to the front. */
  after: number;
}

declare global {
  /** One for each control that stood and then moved up or down, though nobody had touched its screen. */
  var benchJumps: Jump[];
}

/** Runs in the page. */
export function watchJumps() {
  // Time for a finger to set out. What slides in never stands that long on its way.
  const STANDING_MS = 330;
  const FAR = 24;

  const places = new Map<string, { control: Element; top: number; since: number }>();
  let front: string | undefined;
  let openedAt = 0;
  let isTouched = false;

  const nameOf = ({ role, tagName, ariaLabel, textContent }: Element) =>
    `${role ?? tagName.toLowerCase()} "${ariaLabel ?? textContent}"`.replace(/\s+/g, ' ').slice(0, 70);

  const isDrawn = (control: Element) =>
    control.checkVisibility({ visibilityProperty: true, opacityProperty: true });

  function isInView(control: Element) {
    const { left, top, bottom, width, height } = control.getBoundingClientRect();
    return width * height > 0 && left >= 0 && left < innerWidth && bottom > 0 && top < innerHeight;
  }

  function controlsInView() {
    const all = document.querySelectorAll('a, button, input, textarea, [tabindex="0"]');
    const controls = new Map<string, Element | undefined>();
    for (const control of all) {
      // A sheet that is on its way out slides over the page that it has opened.
      if (control.closest('[role="dialog"]') || !isDrawn(control) || !isInView(control)) continue;
      const name = nameOf(control);
      // Two of one name can't be told apart.
      controls.set(name, controls.has(name) ? undefined : control);
    }
    return controls;
  }

  function look() {
    requestAnimationFrame(look);
    const now = performance.now();
    const route = globalThis.kivoPreview?.navigation?.currentRoute();
    if (route?.key !== front) {
      [front, openedAt, isTouched] = [route?.key, now, false];
      places.clear();
    }

    const inView = controlsInView();
    for (const [name, { control, top, since }] of places) {
      // It may have been pushed out of view, or drawn anew as another element.
      const current = isDrawn(control) && nameOf(control) === name ? control : inView.get(name);
      const to = current?.getBoundingClientRect().top ?? Number.NaN;
      if (Math.abs(to - top) < 1) continue;
      places.delete(name);
      if (Math.abs(to - top) > FAR && now - since > STANDING_MS && !isTouched)
        benchJumps.push({
          route: route?.name ?? '',
          control: name,
          from: Math.round(top),
          to: Math.round(to),
          after: Math.round(now - openedAt),
        });
    }
    for (const [name, control] of inView)
      if (control && !places.has(name))
        places.set(name, { control, top: control.getBoundingClientRect().top, since: now });
  }

  const noteTouch = () => {
    isTouched = true;
  };

  // What a list scrolls has not been pushed.
  function forgetScrolled({ target }: Event) {
    for (const [name, { control }] of places)
      if (target instanceof Node && target.contains(control)) places.delete(name);
  }

  globalThis.benchJumps = [];
  addEventListener('pointerdown', noteTouch, true);
  addEventListener('input', noteTouch, true);
  addEventListener('scroll', forgetScrolled, true);
  requestAnimationFrame(look);
}
