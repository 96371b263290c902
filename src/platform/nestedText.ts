/** A phone already ignores the line limit of a text that stands inside another. */
export function ignoreNestedLineLimits() {}
