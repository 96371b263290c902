/*
 * Ties each template id to its component, for `StoryEditor` to look up.
 */
import { ShareTemplateA } from './ShareTemplateA';
import { ShareTemplateB } from './ShareTemplateB';
import { ShareTemplateC } from './ShareTemplateC';

export const TEMPLATES = { templateA: ShareTemplateA, templateB: ShareTemplateB, templateC: ShareTemplateC };
