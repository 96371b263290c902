import type { ComponentType } from 'react';
import { type JsxAST, parse, SvgAst, type SvgProps, type XmlAST } from 'react-native-svg';
import { paint } from '../drawing/palette';
import type { Markup, Size } from '../drawing/shapes';

export type IconProps = Omit<SvgProps, 'width' | 'height' | 'fill'> & {
  width?: number;
  height?: number;
  fill?: string;
  fillSecondary?: string;
};

export type IconComponent = ComponentType<IconProps>;

type Artwork = {
  /** The size it takes when none is given. */
  size: Size;
  /** Its own main colour, which `fill` replaces. */
  color: string;
  draw: (fill: string, fillSecondary: string) => Markup;
  viewBox?: string;
  /** Backgrounds and rules fill their box; everything else keeps its proportions. */
  stretch?: boolean;
};

const OWN_TO_A_GROUP = ['transform', 'opacity'];

/** The whole drawing is a group of its own, so it takes over the attributes of a lone one: a native view less. */
function unwrapped(drawing: XmlAST): XmlAST {
  const [first, ...others] = drawing.children;
  if (typeof first !== 'object' || first.tag !== 'g' || others.length > 0) return drawing;
  if (OWN_TO_A_GROUP.some((name) => name in first.props)) return drawing;
  return unwrapped({ ...drawing, props: { ...drawing.props, ...first.props }, children: first.children });
}

export function createIcon({
  size,
  color,
  draw,
  viewBox = `0 0 ${size.join(' ')}`,
  stretch,
}: Artwork): IconComponent {
  // Parsed once per colouring, not per mount: a product list draws hundreds of the same star.
  const trees = new Map<string, JsxAST | null>();
  const preserveAspectRatio = stretch ? 'none' : 'xMidYMid meet';

  function treeFor(fill: string, fillSecondary: string) {
    const key = `${fill} ${fillSecondary}`;
    const tree = trees.get(key) ?? parse(`<svg>${draw(fill, fillSecondary)}</svg>`, unwrapped);
    trees.set(key, tree);
    return tree;
  }

  return function Drawing({ width = size[0], height = size[1], fill, fillSecondary, ...rest }: IconProps) {
    return (
      <SvgAst
        ast={treeFor(fill || color, fillSecondary || paint.white)}
        override={{ width, height, viewBox, preserveAspectRatio, ...rest }}
      />
    );
  };
}
