import { Component, type ReactNode } from 'react';

/** Sections are edited by hand. One that cannot be drawn is left out, and the page around it stays. */
export class SectionBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error) {
    console.log('Campaign section left out:', error.message);
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}
