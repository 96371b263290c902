import { expo, PREVIEW } from './run';

void expo('export --platform web --output-dir dist/web', PREVIEW);
