import type { Page } from '@playwright/test';

const BARS = { top: 32, bottom: 48 };

/** A small Android phone with three buttons: its own bars lie over the page and take the touches. */
export async function showPhoneBars(page: Page) {
  await page.setViewportSize({ width: 360, height: 800 });
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: BARS });
}

/** The controls in front that a bar covers in part, even when the page is scrolled as far as it goes. */
export const controlsUnderBars = (page: Page) =>
  page.evaluate(({ top, bottom }) => {
    const isCovered = (control: Element) => {
      const box = control.getBoundingClientRect();
      let [up, down] = [0, 0];
      for (let around = control.parentElement; around; around = around.parentElement) {
        if (!/auto|scroll/.test(getComputedStyle(around).overflowY)) continue;
        up += around.scrollHeight - around.clientHeight - around.scrollTop;
        down += around.scrollTop;
      }
      const covered = Math.max(top - box.top - down, box.bottom - up - (innerHeight - bottom));
      if (covered < box.height / 4) return false;

      const x = box.left + box.width / 2;
      const y = Math.min(Math.max(box.top + box.height / 2, 0), innerHeight - 1);
      if (up + down > 0) return x > 0 && x < innerWidth;
      // Touches fall through a disabled button to what it lies in.
      const touched = document.elementFromPoint(x, y);
      return control.contains(touched) || touched?.contains(control);
    };
    return [...document.querySelectorAll('button, input, textarea, [tabindex="0"]')]
      .filter((control) => control.checkVisibility({ visibilityProperty: true }) && isCovered(control))
      .map((control) => control.getAttribute('aria-label') || control.textContent);
  }, BARS);
