interface TreeNode<Node> {
  _id?: string;
  children?: readonly Node[] | null;
}

type Nodes<Node> = readonly Node[] | null | undefined;

/** Depth first, a node before its children. */
function findNode<Node extends TreeNode<Node>>(
  nodes: Nodes<Node>,
  matches: (node: Node) => boolean,
): Node | undefined {
  for (const node of nodes ?? []) {
    const found = matches(node) ? node : findNode(node.children, matches);
    if (found) return found;
  }
  return undefined;
}

export const findByID = <Node extends TreeNode<Node>>(nodes: Nodes<Node>, id: string | undefined) =>
  findNode(nodes, ({ _id }) => _id === id);

/** True when one of `nodes` itself has the id. */
export const checkIsParent = (nodes: Nodes<{ _id?: string }>, id: string | undefined) =>
  nodes?.some(({ _id }) => _id === id) ?? false;

/** The top-level node whose subtree holds the id. */
export const findFirstParent = <Node extends TreeNode<Node>>(nodes: Nodes<Node>, id: string | undefined) =>
  nodes?.find((node) => findByID([node], id)) ?? null;

/** The node whose direct children include the id. */
export const findParent = <Node extends TreeNode<Node>>(nodes: Nodes<Node>, id: string | undefined) =>
  findNode(nodes, ({ children }) => checkIsParent(children, id));
