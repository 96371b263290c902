import type { Server as HttpServer } from 'node:http';
import { type Namespace, Server } from 'socket.io';
import type { PaymentStatusUpdate } from '@/types/payment';

let notifications: Namespace | undefined;

/** The payment socket. A client joins the room of its account. */
export function attachNotifications(server: HttpServer) {
  notifications = new Server(server, { transports: ['websocket'], serveClient: false }).of('/notifications');
  notifications.on('connection', (socket) =>
    socket.on('join', (accountId) => socket.join(String(accountId))),
  );
}

export const notifyPayment = (accountId: string, update: PaymentStatusUpdate) =>
  notifications?.to(accountId).emit('payment_status_update', update);

export const listenersOf = (accountId: string) => notifications?.adapter.rooms.get(accountId)?.size ?? 0;
