import { useState } from 'react';

interface Design {
  /** The "Upload Your Photo" tab is active. */
  isCustom: boolean;
  template?: string;
  ownPhoto?: string;
  nominalId?: string;
}

export function useDesign() {
  const [design, setDesign] = useState<Design>({ isCustom: false });
  const change = (changed: Partial<Design>) => setDesign((last) => ({ ...last, ...changed }));

  return {
    ...design,
    isChosen: Boolean(design.isCustom ? design.ownPhoto : design.template),
    switchTab: (isCustom: boolean) => change({ isCustom, template: undefined, nominalId: undefined }),
    chooseTemplate: (template: string) => change({ template, ownPhoto: undefined }),
    setOwnPhoto: (ownPhoto?: string) => change({ ownPhoto }),
    chooseNominal: (nominalId: string) => change({ nominalId }),
  };
}
